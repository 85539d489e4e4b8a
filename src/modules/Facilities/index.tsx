export { default, routes } from './routes'
