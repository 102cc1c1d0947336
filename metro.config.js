const { cpSync } = require('node:fs')
const { basename, dirname, join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The browser takes the typeface in parts, each when a text needs its letters: `public/index.html` names them.
const typeface = join(dirname(require.resolve('pretendard/package.json')), 'dist/web/variable')
cpSync(typeface, join(__dirname, 'public/typeface'), {
  recursive: true,
  force: false,
  filter: path => basename(path) !== 'woff2',
})

// Where long lists scroll, it takes one file for each weight: `src/Device/typeface.web.ts`.
for (const weight of ['Regular', 'Medium', 'SemiBold', 'Bold']) {
  const file = `Pretendard-${weight}.subset.woff2`
  cpSync(join(typeface, '../static/woff2-subset', file), join(__dirname, 'public/typeface/whole', file))
}

// The stores read each other, but never while a module loads.
config.resolver.requireCycleIgnorePatterns = [/node_modules/, /src[/\\]Store[/\\]/]

// A module is evaluated when it is first used: the start doesn't pay for what comes later.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// The local platform answers on the dev server's own address.
config.server.enhanceMiddleware = metro => {
  require('tsx/cjs')
  const { compileFirstPage, platformBeside } = require('./server/devServer')
  if (process.argv.includes('--web')) compileFirstPage()
  return platformBeside(metro)
}

// Expo lets every start wait for the code that several screens share, and that grows with every screen. Here the page
// only fetches it meanwhile, as it does the first tab's, and the first `import()` runs it.
config.transformer.asyncRequireModulePath = join(__dirname, 'src/App/bringCode.js')
const serialize = config.serializer.customSerializer
config.serializer.customSerializer = async (...graph) => {
  const built = await serialize(...graph)
  const prefetch = (name, id) => {
    const script = built.artifacts?.find(({ filename }) => filename.includes(name))
    if (!script) return
    script.metadata.isAsync = true
    const source = `<link id="${id}" rel="prefetch" as="script" href="/${script.filename}">`
    built.artifacts.push({ type: 'css-external', filename: id, metadata: {}, source })
  }
  prefetch('/__common-', 'shared-code')
  prefetch('/HomeLandingScreen-', 'first-tab')
  return built
}

module.exports = config
