/**
 * Maps each app event to its payload type, `undefined` for none. The module that emits an event declares it:
 *   declare module '@/foundation/events/appEvents' { interface AppEvents { taskHandled: { taskId: string } } }
 */
export interface AppEvents {
  serverUnAuthorized: undefined
}
export type EventName = keyof AppEvents
