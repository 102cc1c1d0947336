/*
 * Renders the kit's icons in wrapping rows, with default props next to chosen sizes, fills and
 * states so that the variants can be compared. The section is stateless and its data is fixed.
 * Light icons go on a dark ground or on coloured discs, where they stand out.
 */
import { StyleSheet, View } from 'react-native'
import {
  AlarmIcon,
  BoxRibbonIcon,
  CharacterThumbnailIcon,
  CheckIcon,
  ChevronRightIcon,
  CommunityIcon,
  HomeIcon,
  MarkedBookIcon,
  MypageSvgIcon,
  PartnerIcon,
  ResearchIcon,
  ResearchThumbnailIcon,
  ScrapIcon,
  ScrapSmallIcon,
  StoreIcon,
  WalletIcon,
} from '@/Component/Icon'
import { themeColors } from '@/Component/Theme/theme'
import { GallerySection, Samples } from './GallerySection'

/**
 * The two accent groups are read once at module load and used for fills, strokes and disc grounds
 * below.
 */
const { blue, purple } = themeColors()

/**
 * The first row varies `size` and `userId`, leaving out one or the other to show the defaults. The
 * block of 30 holds `userId` constant and passes offsets 0 to 29, so any difference between those
 * thumbnails comes from `randomizeOffset` alone. The array of tab icons holds components, not
 * elements; the callback parameter is capitalised because JSX reads a lower-case name as a
 * built-in element.
 */
export const IconSection = () => (
  <GallerySection title="Icon">
    <Samples name="CharacterThumbnailIcon" inRow>
      <CharacterThumbnailIcon size={120} />
      <CharacterThumbnailIcon size={64} userId="00000000" />
      <CharacterThumbnailIcon size={53} userId="member" />
      <CharacterThumbnailIcon userId="tolvane" />
      <CharacterThumbnailIcon size={27} userId="owl" />
    </Samples>
    <Samples name="30" inRow>
      {Array.from({ length: 30 }, (_, offset) => offset).map(offset => (
        <CharacterThumbnailIcon key={offset} userId="00000000" randomizeOffset={offset} />
      ))}
    </Samples>
    <Samples name="CommunityIcon, HomeIcon, MypageSvgIcon, PartnerIcon, ResearchIcon, StoreIcon" inRow>
      {[CommunityIcon, HomeIcon, MypageSvgIcon, PartnerIcon, ResearchIcon, StoreIcon].map((Icon, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <Icon key={index} />
      ))}
      <CommunityIcon size={32} fill={blue.main} />
      <CommunityIcon size={32} fill={purple.main} />
      <ResearchIcon size={32} fill={blue.main} />
    </Samples>
    <Samples
      name="AlarmIcon, CheckIcon, BoxRibbonIcon, MarkedBookIcon, ResearchThumbnailIcon, ScrapSmallIcon"
      inRow
    >
      <AlarmIcon size={32} fill={blue.main} color="none" />
      <AlarmIcon size={50} color={purple.main} />
      <CheckIcon width={18} height={12} color={purple.text} />
      <BoxRibbonIcon />
      <MarkedBookIcon color={purple.text} />
      <MarkedBookIcon />
      <ResearchThumbnailIcon available />
      <ResearchThumbnailIcon />
      <ScrapSmallIcon />
      <ScrapSmallIcon scrapped />
      <ChevronRightIcon />
    </Samples>
    <Samples name="ScrapIcon, WalletIcon, CheckIcon" inRow dark>
      <ScrapIcon />
      <ScrapIcon scrapped />
      <View style={[styles.disc, { backgroundColor: purple.main }]}>
        <WalletIcon />
      </View>
      <View style={[styles.disc, { backgroundColor: blue.main }]}>
        <WalletIcon width={20} height={20} />
      </View>
      <CheckIcon width={12} height={8} color="white" />
    </Samples>
  </GallerySection>
)

/**
 * The radius of 18 is half of the 36 side, which makes the square a circle; change both together.
 * The ground colour is left to each use.
 */
const styles = StyleSheet.create({
  disc: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
})
