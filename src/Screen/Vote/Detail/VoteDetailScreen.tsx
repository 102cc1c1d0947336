import type { ScreenProps } from '@/Navigation/routes'
import { VoteDetailAuthorProvider } from './VoteDetailAuthorProvider'
import { VoteDetailCommentProvider } from './VoteDetailCommentProvider'
import { VoteDetailContainer } from './VoteDetailContainer'
import { VoteDetailProvider } from './VoteDetailProvider'
import { VoteDetailReportProvider } from './VoteDetailReportProvider'

/** A vote's own screen. Each context reads those around it. */
export const VoteDetailScreen = ({ route: { params } }: ScreenProps<'VoteDetailScreen'>) => (
  <VoteDetailProvider opening={params}>
    <VoteDetailAuthorProvider>
      <VoteDetailCommentProvider scrollToComment={params.options?.scrollToComment}>
        <VoteDetailReportProvider>
          <VoteDetailContainer />
        </VoteDetailReportProvider>
      </VoteDetailCommentProvider>
    </VoteDetailAuthorProvider>
  </VoteDetailProvider>
)
