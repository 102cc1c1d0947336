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

// The stores read each other, but never while a module loads.
config.resolver.requireCycleIgnorePatterns = [/node_modules/, /src[/\\]Store[/\\]/]

// A module is evaluated when it is first used: the start doesn't pay for what comes later.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// The local platform answers on the dev server's own address.
config.server.enhanceMiddleware = metro => {
  require('tsx/cjs')
  const { platformBeside } = require('./server/devServer')
  return platformBeside(metro)
}

// Expo lets every start wait for the code that several screens share, and that grows with every screen. Here the page
// only names it, and the first `import()` brings it.
config.transformer.asyncRequireModulePath = join(__dirname, 'src/App/bringCode.js')
const serialize = config.serializer.customSerializer
config.serializer.customSerializer = async (...graph) => {
  const built = await serialize(...graph)
  const shared = built.artifacts?.find(({ filename }) => filename.includes('__common'))
  if (shared) {
    shared.metadata.isAsync = true
    const source = `<link id="shared-code" rel="prefetch" as="script" href="/${shared.filename}">`
    built.artifacts.push({ type: 'css-external', filename: 'shared-code', metadata: {}, source })
  }
  return built
}

module.exports = config
