import { StyleSheet, Text, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'
import { readHtml } from './readHtml'

/** Draws a description that was written for a web page. */
export const HtmlText = ({ html }: { html: string }) => (
  <View style={styles.text}>
    {readHtml(html).map((block, index) =>
      block.kind === 'PICTURE' ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text keep their places
        <FastImageContainer key={index} source={{ uri: block.uri }} />
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text keep their places
        <Text key={index} style={styles.paragraph}>
          {block.runs.map((run, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text keep their places
            <Text key={place} style={run.bold && styles.strong}>
              {run.text}
            </Text>
          ))}
        </Text>
      ),
    )}
  </View>
)

const styles = StyleSheet.create({
  text: { gap: 12 },
  paragraph: { ...font.regular, fontSize: 16, lineHeight: 25, color: themeColors().grey.deep },
  strong: { ...font.bold },
})
