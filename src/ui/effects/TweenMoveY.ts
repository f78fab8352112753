import { TweenMove } from "./TweenMove";

export class TweenMoveY extends TweenMove {
    constructor() {
        super("y");
    }
}
