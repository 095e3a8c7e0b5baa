export type * from './records';
export * from './adapters';
export * from './filter';
export * from './group';
export * from './sort';
export * from './useConversationSessionList';
