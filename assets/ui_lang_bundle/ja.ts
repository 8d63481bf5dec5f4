export { default } from 'virtual:language/ja';
