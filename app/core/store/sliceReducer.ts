import { createNextState, type Draft, type Reducer } from '@reduxjs/toolkit';
import type { Id } from '@/foundation/records';
import { droppedOf, failOf, successOf, WORKSPACE_LEFT, type LocalType, type RequestType } from '../actionTypes';
import type { Answered, Refusal, RequestAction, RequestRecord } from '../request/types';

/** Changes the draft, or returns a whole new state. */
type Rule<State, Arguments extends unknown[]> = (
  state: Draft<State>,
  ...args: Arguments
) => State | Draft<State> | void;

type RequestCreator = (...args: never[]) => RequestAction;
type LocalCreator = (...args: never[]) => { type: LocalType };
type AnswerOf<Creator extends RequestCreator> =
  ReturnType<Creator> extends RequestAction<infer Answer> ? Answer : never;
type ExtraOf<Creator extends RequestCreator> = ReturnType<Creator>['payload']['additionalParameters'];
type PayloadOf<Creator extends LocalCreator> =
  ReturnType<Creator> extends { payload: infer Payload } ? Payload : undefined;
type FlagOf<State> = { [Key in keyof State]-?: boolean extends State[Key] ? Key : never }[keyof State];
type OneOrMore<Type> = Type | readonly Type[];

/**
 * Name the action's creator as the type argument, and the rule's arguments are typed; `import type` is enough for
 * that. The last argument of a request's rules is its `additionalParameters`.
 */
export interface Rules<State> {
  /** Raises the flag with each of these requests that isn't silent, and lowers it however the call ends. */
  loading(flag: FlagOf<State>, ...types: RequestType[]): void;
  request<Creator extends RequestCreator>(
    types: OneOrMore<RequestType>,
    rule: Rule<State, [request: RequestRecord, asked: ExtraOf<Creator>]>,
  ): void;
  success<Creator extends RequestCreator>(
    types: OneOrMore<RequestType>,
    rule: Rule<State, [answer: Answered<AnswerOf<Creator>, ExtraOf<Creator>>, asked: ExtraOf<Creator>]>,
  ): void;
  fail<Creator extends RequestCreator>(
    types: OneOrMore<RequestType>,
    rule: Rule<State, [refusal: Answered<Refusal, ExtraOf<Creator>> | undefined, asked: ExtraOf<Creator>]>,
  ): void;
  /** Runs after a success, a failure or a dropped answer. Lower the flags here that a `request` rule has raised. */
  end<Creator extends RequestCreator>(
    types: OneOrMore<RequestType>,
    rule: Rule<State, [asked: ExtraOf<Creator>]>,
  ): void;
  action<Creator extends LocalCreator>(
    types: OneOrMore<ReturnType<Creator>['type']>,
    rule: Rule<State, [payload: PayloadOf<Creator>]>,
  ): void;
  /** Runs in the same step in which another workspace becomes the current one, whichever action caused that. */
  workspaceLeft(rule: Rule<State, [entered: Id | undefined, left: Id | undefined]>): void;
}

/** All that a rule may be given. The types in `Rules` tell which action carries what. */
interface Handled {
  payload: { request: RequestRecord; additionalParameters: never; entered: Id | undefined; left: Id | undefined };
  meta: { sourceAction: { payload: { additionalParameters: never } } };
}

const listOf = <Type extends string>(types: OneOrMore<Type>) => (typeof types === 'string' ? [types] : types);

const asked = (action: Handled) => action.meta.sourceAction.payload.additionalParameters;

/**
 * ```ts
 * export const groupsReducer = sliceReducer(initialState, on => {
 *   on.loading('getGroupsLoading', GET_GROUPS);
 *   on.success<typeof getGroups>(GET_GROUPS, (state, { data }) => {
 *     state.groups = data;
 *   });
 * });
 * ```
 * Several rules for one action run in the order in which they are written.
 */
export function sliceReducer<State extends object>(
  initialState: State,
  define?: (on: Rules<State>) => void,
): Reducer<State> {
  const rulesByType = new Map<string, Rule<State, [Handled]>[]>();

  const add = (types: readonly string[], rule: Rule<State, [Handled]>) => {
    for (const type of types) rulesByType.set(type, [...(rulesByType.get(type) ?? []), rule]);
  };
  const withAnswer =
    (suffixed: (type: RequestType) => string) => (types: OneOrMore<RequestType>, rule: Rule<State, [never, never]>) =>
      add(listOf(types).map(suffixed), (state, action) => rule(state, action.payload as never, asked(action)));

  const on: Rules<State> = {
    loading(flag, ...types) {
      on.request(types, (state, { isInitial }) => {
        // A silent load (`isInitial`) must not lower the flag that another load has raised.
        void Object.assign(state, { [flag]: !isInitial || Boolean(state[flag as keyof typeof state]) });
      });
      on.end(types, state => void Object.assign(state, { [flag]: false }));
    },
    request: (types, rule) =>
      add(listOf(types), (state, { payload }) => rule(state, payload.request, payload.additionalParameters)),
    success: withAnswer(successOf),
    fail: withAnswer(failOf),
    end: (types, rule) =>
      add(
        listOf(types).flatMap(type => [successOf(type), failOf(type), droppedOf(type)]),
        (state, action) => rule(state, asked(action)),
      ),
    action: (types: OneOrMore<LocalType>, rule: Rule<State, [never]>) =>
      add(listOf(types), (state, action) => rule(state, action.payload as never)),
    workspaceLeft: rule => add([WORKSPACE_LEFT], (state, { payload: { entered, left } }) => rule(state, entered, left)),
  };
  define?.(on);

  return (state = initialState, action) =>
    (rulesByType.get(action.type) ?? []).reduce(
      (current, rule) =>
        createNextState(current, draft => rule(draft, action as unknown as Handled) as Draft<State> | undefined),
      state,
    );
}
