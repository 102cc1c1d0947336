export { WebPage } from './WebPage'
