import { type CompanyConstants, companyConstants } from '@/Model/constants/company'
import { createGlobalStore } from './globalStore'

export const useDynamicCompanyConstant = createGlobalStore<CompanyConstants>(() => companyConstants)

/** Each constant that the server sends replaces the built-in one whole. */
export const updateCompanyConstants = (part?: Partial<CompanyConstants>) =>
  useDynamicCompanyConstant.setState({ ...part })
