/**
 * For a call that can leave before anybody needs it: after `sendAhead` the first who asks the same gets the answer that
 * is on its way. Later ones ask anew.
 */
export const withHeadStart = <Given extends string[], Answer>(call: (...given: Given) => Promise<Answer>) => {
  let ahead: { given: Given; answer: Promise<Answer> } | undefined

  const ask = (...given: Given) => {
    const sent = ahead
    ahead = undefined
    return sent?.given.join() === given.join() ? sent.answer : call(...given)
  }
  const sendAhead = (...given: Given) => {
    ahead = { given, answer: call(...given) }
  }
  return Object.assign(ask, { sendAhead })
}
