/*
 * Keeps the company constants in a global store that starts with the built-in values and lets
 * takeConstants lay the server's values over them.
 */
import { type CompanyConstants, companyConstants } from '@/Model/constants/company'
import { createGlobalStore } from '@/Store/globalStore'
import { takeConstants } from './takeConstants'

export const useDynamicCompanyConstant = createGlobalStore<CompanyConstants>(() => companyConstants)

export const updateCompanyConstants = (part?: Partial<CompanyConstants>) =>
  takeConstants(useDynamicCompanyConstant, part)
