/*
 * Shows one notice, either handed over whole in the route params or fetched by its id. One effect
 * reports the view once the reading time has passed; the other fetches, and runs again whenever
 * the tries counter rises. The outcome lies in loaded, from which getContent picks the spinner,
 * the notice, the message for a deleted one or the failure with its retry. NoticePage then draws a
 * web page or native text and pictures, with an optional button over the bottom edge.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import { axiosGetNoticeById, axiosViewNotice } from '@/Api/operation'
import { RadiusButtonV2 } from '@/Component/Button'
import { EmptyGuide, FastImageContainer } from '@/Component/Container'
import { ListFailed } from '@/Component/List/EndlessList'
import { H1, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import { moderateScale } from '@/Helper/scale'
import { convertTimeToYYYYMMDD } from '@/Helper/timeText'
import type { Notice } from '@/Model/operation'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { saveActionLog } from '@/Store/eventLogging'
import { MypageScreen } from '../MypageScreen'

/** Whoever leaves sooner hasn't read it. */
const READING_TIME = 2000

export const MypageNoticeDetailScreen = ({ route: { params } }: ScreenProps<'MypageNoticeDetailScreen'>) => {
  const noticeId = params.notice?._id ?? params.noticeId ?? ''
  // Besides a notice there are three states: undefined while no answer has come, 'DELETED' for a
  // notice that is gone, and null, which is drawn as a failed load.
  const [loaded, setLoaded] = useState<Notice | 'DELETED' | null>()
  const [tries, setTries] = useState(0)

  useEffect(() => {
    // Leaving or changing to another notice clears the timer: after 1500 ms nothing is sent, after
    // 2500 ms the view has been reported. The empty catch keeps a failed report from becoming an
    // unhandled rejection.
    const viewing = setTimeout(() => axiosViewNotice(noticeId).catch(() => {}), READING_TIME)
    return () => clearTimeout(viewing)
  }, [noticeId])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew
  useEffect(() => {
    // Each run of the effect has its own flag. The cleanup lowers it, so an answer that comes
    // after leaving, for an earlier id or from an earlier try is dropped and can't overwrite
    // loaded.
    let wanted = true
    if (params.noticeId !== undefined)
      axiosGetNoticeById(params.noticeId).then(found => wanted && setLoaded(found))
    return () => {
      wanted = false
    }
  }, [params.noticeId, tries])

  const tryAgain = () => {
    // The state goes back to undefined so that the spinner takes the place of the failure; the
    // raised counter is what makes the effect ask again.
    setLoaded(undefined)
    setTries(tries + 1)
  }

  const getContent = () => {
    // A notice from the params wins over a fetched one and is drawn at once, without a spinner.
    const notice = params.notice ?? loaded
    if (notice === undefined)
      return <ActivityIndicator size="large" color={themeColors().purple.main} style={styles.middle} />
    // Past this line only two values are left, which is why a plain truth test is enough below:
    // 'DELETED' is truthy and null is falsy.
    if (notice && notice !== 'DELETED') return <NoticePage notice={notice} />
    return (
      <View style={styles.middle}>
        {notice ? <EmptyGuide title="삭제된 공지사항입니다." /> : <ListFailed onRetry={tryAgain} />}
      </View>
    )
  }

  return <MypageScreen title="공지사항">{getContent()}</MypageScreen>
}

const NoticePage = ({ notice }: { notice: Notice }) => {
  // A contentUrl decides the form: with one, only the web page and the button are drawn, and
  // title, date, text and pictures stay out.
  const { _id, title, createdAt, content, contentUrl, imageUrls = [], bottomButton } = notice
  return (
    <View style={styles.page}>
      {contentUrl ? (
        <WebPage source={{ uri: contentUrl }} />
      ) : (
        <ScrollView contentContainerStyle={[styles.content, bottomButton && styles.contentOverButton]}>
          <H1 role="heading" style={styles.title}>
            {title}
          </H1>
          {createdAt ? (
            <H4 style={styles.date}>{convertTimeToYYYYMMDD(createdAt, { splitter: '.' })}</H4>
          ) : null}
          {content ? <H3 style={styles.text}>{content}</H3> : null}
          {imageUrls.map(uri => (
            <FastImageContainer key={uri} source={{ uri }} />
          ))}
        </ScrollView>
      )}
      {bottomButton && (
        <RadiusButtonV2
          color="PURPLE"
          priority="PRIMARY"
          text={bottomButton.text}
          onPress={() => {
            saveActionLog({ name: `NOTICE_DETAIL_goto_noticeId_${_id}` })
            navigateInAppScreen({ destination: bottomButton.destination })
          }}
          style={[
            styles.button,
            bottomButton.backgroundColor ? { backgroundColor: bottomButton.backgroundColor } : null,
          ]}
          textStyle={bottomButton.textColor ? { color: bottomButton.textColor } : null}
        />
      )}
    </View>
  )
}

/**
 * The button covers the lowest 64 points, 16 of offset and 48 of height. The bottom padding of 88
 * in contentOverButton leaves 24 beyond that, so the last line can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { gap: moderateScale(12), padding: moderateScale(20) },
  contentOverButton: { paddingBottom: 88 },
  title: { ...font.bold },
  date: { color: themeColors().grey.mild },
  text: { lineHeight: moderateScale(23) },
  button: { position: 'absolute', right: 16, bottom: 16, left: 16, height: 48 },
})
