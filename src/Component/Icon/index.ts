export * from './CharacterThumbnailIcon'
export * from './drawnIcons'
export * from './fixedIcons'
export * from './menuIcons'
