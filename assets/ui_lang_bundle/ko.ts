export { default } from 'virtual:language/ko';
