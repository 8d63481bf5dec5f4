export { default } from 'virtual:language/zh-tw';
