export const INPUT_STATE_LOADING = 'loading';
export const INPUT_STATE_SUCCESS = 'success';
export const INPUT_STATE_ERROR = 'error';

export type InputState = typeof INPUT_STATE_LOADING | typeof INPUT_STATE_SUCCESS | typeof INPUT_STATE_ERROR;
