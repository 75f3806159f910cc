// The second script that loading brings: every symbol, and the game that plays with them.
import '../library/index';

export * from '../game/index';
