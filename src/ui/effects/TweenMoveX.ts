import { TweenMove } from "./TweenMove";

export class TweenMoveX extends TweenMove {
    constructor() {
        super("x");
    }
}
