interface Link {
  /** The address that the check has accepted; empty while there is none. */
  validLink: string
  checking: boolean
  /** Whether the platform knows the form service of the typed address. */
  isSupported: boolean
}

/** The one line under the field of a project's address. */
export const getLinkStatus = ({ validLink, checking, isSupported }: Link) => {
  if (validLink && !isSupported)
    return {
      color: 'RED',
      text: '현재 지원되지 않는 폼을 사용하신 경우, 별도의 검토 시간이 소요됩니다.',
    } as const
  if (checking)
    return {
      color: 'RED',
      text: '링크 유효성을 확인 중입니다. 단축 URL 보다 전체 URL 입력을 권장합니다.',
    } as const
  if (validLink) return { color: 'BLUE', text: '확인되었습니다' } as const
  return { color: 'RED', text: '유효한 링크가 아닙니다. 링크에 오타가 있는지 확인해 주세요.' } as const
}
