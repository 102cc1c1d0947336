import { StyleSheet, Text, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { BlackBackgroundModal, ModalContentContainer } from '@/Component/Modal'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

interface Props {
  modalVisible: boolean
  setModalVisible: (visible: boolean) => void
}

const benefits = [
  '학생 유저간 크레딧 교환',
  '게시형 상품 대폭 할인',
  '프로젝트 등록 시 크레딧을 현금처럼 사용',
]

/** Thanks for the form; every way out of it leaves the form too. */
export const MypageStudentRegistrationModal = ({ modalVisible, setModalVisible }: Props) => {
  const navigation = useAppNavigation()
  const event = useDynamicServiceConstant.getState().getOngoingStudentEvent()

  const leave = () => {
    setModalVisible(false)
    navigation.goBack()
  }

  return (
    <BlackBackgroundModal
      name="학생 인증 신청 완료"
      modalVisible={modalVisible}
      setModalVisible={setModalVisible}
      allowIgnore={false}
    >
      <ModalContentContainer style={styles.card}>
        <H1 role="heading" style={styles.title}>
          학생 인증 신청 완료
        </H1>
        {event ? (
          <>
            <H3 style={[styles.text, styles.centred]}>
              {'지금 진행 중인 학생 대상 이벤트가 있어요!\n바로 참여하러 가볼까요?'}
            </H3>
            <RadiusButtonNew
              text="참여하기"
              onPress={() => {
                makeFirebaseLogEvent(MYPAGE_LOGS.student.goto_event_by_modal)
                leave()
                navigateInAppScreen({ destination: event.destination })
              }}
            />
            <Text role="button" onPress={leave} style={styles.later}>
              나중에 할게요
            </Text>
          </>
        ) : (
          <>
            <H3 style={styles.text}>
              {
                '학생 인증은 영업일 기준 하루 안에 완료돼요.\n인증이 완료되면 아래와 같은 혜택을 누릴 수 있어요!'
              }
            </H3>
            <View>
              {benefits.map(benefit => (
                <H3 key={benefit} style={styles.text}>{`• ${benefit}`}</H3>
              ))}
            </View>
            <H3 style={styles.text}>인증이 완료되면 푸시 알림으로 알려드릴게요 😃</H3>
            <RadiusButtonNew text="알겠어요" onPress={leave} />
          </>
        )}
      </ModalContentContainer>
    </BlackBackgroundModal>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  card: { gap: moderateScale(16), paddingVertical: moderateScale(24) },
  title: { ...font.bold, textAlign: 'center' },
  text: { lineHeight: moderateScale(22), color: grey.main },
  centred: { textAlign: 'center' },
  later: {
    padding: moderateScale(10),
    ...font.regular,
    fontSize: moderateScale(13),
    color: grey.mild,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
})
