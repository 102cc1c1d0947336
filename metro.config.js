const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('woff2')

// The local platform answers on the dev server's own address.
config.server.enhanceMiddleware = metro => {
  require('tsx/cjs')
  const { platformBeside } = require('./server/devServer')
  return platformBeside(metro)
}

module.exports = config
