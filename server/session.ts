// For measuring tools outside of the project, which look for it here.
export { openSession } from './rules/session'
