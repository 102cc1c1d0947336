import type { CompanyConstants } from '@/Model/constants/company'
import type { OperationConstants } from '@/Model/constants/operation'
import type { ResearchConstants } from '@/Model/constants/research'
import type { ServiceConstants } from '@/Model/constants/service'
import type { UserConstants } from '@/Model/constants/user'
import type { VoteConstants } from '@/Model/constants/vote'

/** The platform's own constants. What is missing keeps its built-in default; a nested value comes whole. */
export interface AppConstants {
  operation?: Partial<OperationConstants>
  service?: Partial<ServiceConstants>
  research?: Partial<ResearchConstants>
  user?: Partial<UserConstants>
  vote?: Partial<VoteConstants>
  company?: Partial<CompanyConstants>
}
