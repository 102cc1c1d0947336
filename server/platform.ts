import { Hono } from 'hono'

/** A platform of its own: what happens on one is unknown to every other. */
export const createPlatform = (_options: { now: () => Date }) => {
  const app = new Hono()
  const notices = [{ _id: 'notice-1', title: '톨바네에 오신 것을 환영해요' }]

  app.get('/v1/bootstrap', context => context.json({ notices }))
  app.post('/operator/notices', async context => {
    const { title } = await context.req.json<{ title: string }>()
    notices.unshift({ _id: `notice-${notices.length + 1}`, title })
    return context.json({})
  })
  return app
}

export type Platform = ReturnType<typeof createPlatform>
