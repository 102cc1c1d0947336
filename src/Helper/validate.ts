export const isValidEmail = (text: string) => /^[\w.+-]+@[\w.+-]+\.[\w.+-]+$/.test(text)

/** Two Hangul letters, Latin letters or digits at least, and nothing else. */
export const isValidNickname = (text: string) => /^[ㄱ-ㅎㅏ-ㅣ가-힣a-zA-Z0-9]{2,}$/.test(text)

export const isKorean = (text: string) => /^[ㄱ-ㅎㅏ-ㅣ가-힣]+$/.test(text)
