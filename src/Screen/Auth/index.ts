/** They lead to one another, so their code arrives together. */
export { IamportCertificateScreen } from './Certificate/IamportCertificateScreen'
export { AuthLandingScreen } from './Landing/AuthLandingScreen'
export { LoginScreen } from './Login/LoginScreen'
export { AuthPasswordResetScreen } from './PasswordReset/AuthPasswordResetScreen'
export { usePasswordResetScreenStore } from './PasswordReset/passwordResetScreenStore'
export { SignupScreen } from './Signup/SignupScreen'
export { SignupScreenContainer } from './Signup/SignupScreenContainer'
