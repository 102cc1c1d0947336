export { videoServicePage as videoPage } from './videoServicePage'
