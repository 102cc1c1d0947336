import { create } from 'zustand'
import { type CompanyConstants, companyConstants } from '@/Model/constants/company'

export const useDynamicCompanyConstant = create<CompanyConstants>()(() => companyConstants)

/** Each constant that the server sends replaces the built-in one whole. */
export const updateCompanyConstants = (part?: Partial<CompanyConstants>) =>
  useDynamicCompanyConstant.setState({ ...part })
