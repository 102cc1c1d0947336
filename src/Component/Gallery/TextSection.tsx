/*
 * Renders the kit's text components. The two text modules are walked export by export, with each
 * member printing its own name and a common sentence, so a new export appears by itself but has to
 * be a component that accepts text. After that come hand-written samples of headers, field hints,
 * chips and tags in their different types and colours.
 */
import { useState } from 'react'
import {
  Chip,
  HashTags,
  MoreText,
  MypageFunctionText,
  OldChip,
  SectionHeaderText,
  TextInputSubText,
} from '@/Component/Text'
import { globalTextStyles } from '@/Component/Theme/globalStyles'
import * as PlainText from '@/Component/Theme/PlainText'
import * as StyledText from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { GallerySection, Samples } from './GallerySection'

const { purple } = themeColors()

const sentence = '오늘의 투표에 참여하고 크레딧을 받아보세요'
/**
 * Long enough to wrap at ordinary phone widths. The `H1` sample passes `numberOfLines: 2` with it
 * while the `H3` sample sets no limit, so cut and full text can be compared.
 */
const long =
  '퇴근길 지하철에서 가장 자주 하는 일은 무엇인가요? 음악 듣기, 동영상 보기, 책 읽기, 그냥 눈 감고 쉬기 가운데 골라 주세요.'
/**
 * Taken out of the namespace for the styled samples; the loop over `PlainText` draws them once
 * more in their plain form.
 */
const { H1, H3 } = PlainText

export const TextSection = () => {
  // The three `MoreText` samples share this count. Each press stores the count of the current
  // render plus one, so the first press takes it from 0 to 1 and renders the section again.
  const [mores, setMores] = useState(0)
  // In the `H3` sample the style array puts the colour after the weight style, so purple wins over
  // any colour set before it.
  return (
    <GallerySection title="Text">
      <Samples name="StyledText">
        {Object.entries(StyledText).map(([name, Member]) => (
          <Member key={name}>{`${name}  ${sentence}`}</Member>
        ))}
      </Samples>
      <Samples name="PlainText">
        {Object.entries(PlainText).map(([name, Member]) => (
          <Member key={name}>{`${name}  ${sentence}`}</Member>
        ))}
        <H1 style={globalTextStyles.bold} props={{ numberOfLines: 2 }}>
          {long}
        </H1>
        <H3 style={[globalTextStyles.semibold, { color: purple.main }]}>{long}</H3>
      </Samples>
      <Samples name="SectionHeaderText, MypageFunctionText">
        <SectionHeaderText title="프로젝트 설명" />
        <SectionHeaderText title="프로젝트 설명" bold={false} />
        <MypageFunctionText text="닉네임 변경" />
      </Samples>
      <Samples name="TextInputSubText">
        <TextInputSubText visible text="이미 사용 중인 닉네임이에요" />
        <TextInputSubText visible color="BLUE" text="사용할 수 있는 닉네임이에요" />
        <TextInputSubText visible color="PURPLE" text="투표 제목은 30자까지 쓸 수 있어요" />
        <TextInputSubText visible color="GREY" text="나중에 설정에서 바꿀 수 있어요" />
      </Samples>
      <Samples name="Chip, OldChip" inRow>
        <Chip type="BLUE" content="모집 중" />
        <Chip type="GREY" content="마감" />
        <OldChip type="PARTNER_TYPE" content="제휴" />
        <OldChip type="RESEARCH_TYPE" content="설문조사" />
        <OldChip type="PARTNER_NEW_RESEARCH" content="새 프로젝트" />
        <OldChip type="CREDIT_AVAILABLE" content="사용 가능" />
        <OldChip type="CREDIT_UNAVAILABLE" content="사용 완료" />
      </Samples>
      <Samples name="HashTags, MoreText" inRow>
        <HashTags tags={['직장인', '커피', '출근길']} />
        <MoreText onPress={() => setMores(mores + 1)} />
        <MoreText color="BLUE" onPress={() => setMores(mores + 1)} />
        <MoreText color="PURPLE" onPress={() => setMores(mores + 1)} />
      </Samples>
    </GallerySection>
  )
}
