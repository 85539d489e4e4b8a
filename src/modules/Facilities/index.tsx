export { default } from './routes'
