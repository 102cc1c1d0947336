/** The registration details of the company behind the platform. The server sends the real ones. */
export const companyConstants = {
  companyName: '톨바네',
  representative: '홍길동',
  personalInformationProtectionOfficer: '홍길동',
  address: '서울특별시 중구 세종대로 110',
  officeNumber: '02-000-0000',
  businessNumber: '000-00-00000',
  mailOrderSalesRegistrationNumber: '제0000-서울중구-00000호',
}

export type CompanyConstants = typeof companyConstants
