// What she says in the bath, one sentence a frame. Her bubble lies to the other side, mirrored.
import type { Symbols } from '../../engine/symbol';
import { sentences } from '../talk';

export const speech: Symbols = {
  texbtamsy: sentences(
    [
      'speech-found-toy',
      'speech-wish-gift',
      'speech-okay',
      'speech-no',
      'speech-hurray',
      'speech-did-it',
      'speech-wow-doll',
      'speech-love-doll',
      'speech-yes-letters',
      'speech-come-dog',
    ],
    true,
  ),
};
