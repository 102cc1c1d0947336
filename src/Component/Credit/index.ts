export * from './CreditDisplayBox'
