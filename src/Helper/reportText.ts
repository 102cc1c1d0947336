/** What a report says: the chosen reason, or the member's own words behind the last one, "기타". */
export const getReportText = (reasons: readonly string[], chosen: number, ownWords: string) =>
  chosen === reasons.length - 1 ? `기타: ${ownWords}` : reasons[chosen]
