export * from './FixedCommentSegment'
export * from './VoteCommentV2'
