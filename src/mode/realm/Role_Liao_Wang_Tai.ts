import { ABuilding } from "../../battle/build/ABuilding";

/** A watchtower: it only stands there, to be pulled down once it is awake. */
export class Role_Liao_Wang_Tai extends ABuilding {
    initilize(delay: number, x: number, y: number): void {
        this._delay.start(delay, this.confirmActive, this);
        this.sleep(x, y);
    }

    override update(): void {
        if (!this.isDead) this._delay.update();
        this.location = this._bornP;
        this._view.update();
    }
}
