/*
 * Holds one mana pool for each camp and passes changes and cost checks on to the pool that the
 * camp number selects. The maximum depends on the lord's talent, while the current value starts at
 * zero and has to be filled or raised afterwards.
 */
import { Talent } from "../../config/ids/Talent";
import { once, single } from "../../engine/single";
import { LordProxy } from "../../model/lord/LordProxy";
import type { LordVO } from "../../model/lord/LordVO";
import { ConstRole } from "../ConstRole";
import { ManaData } from "./ManaData";

const BASE = 1000;

/** The mana of both camps. */
export class ManaManager {
    static get instance(): ManaManager {
        return single(ManaManager);
    }

    private readonly list: readonly [ManaData, ManaData] = [new ManaData(), new ManaData()];

    constructor() {
        once(ManaManager);
    }

    initilize(): void {
        const [friend, enemy] = this.list;
        friend.maxMP.setv(depthOf(LordProxy.instance.vo));
        // The enemy has the plain base until setEnemyLord names a lord.
        enemy.maxMP.setv(BASE);
        this.clean();
    }

    setEnemyLord(lord: LordVO): void {
        // Only the maximum changes; to start full, call setFull after this.
        this.list[ConstRole.CAMP_ENEMY].maxMP.setv(depthOf(lord));
    }

    setFull(camp: number): void {
        const { curMP, maxMP } = this.list[camp];
        curMP.setv(maxMP.v);
    }

    change(camp: number, delta: number): void {
        this.list[camp].change(delta);
    }

    isLack(camp: number, cost: number): boolean {
        return this.list[camp].isLack(cost);
    }

    getData(camp: number): ManaData {
        return this.list[camp];
    }

    clean(): void {
        for (const mana of this.list) mana.curMP.setv(0);
    }
}

function depthOf(lord: LordVO): number {
    const talent = lord.talent.getVO(Talent.MORE_MANA);
    // An unlearned talent adds nothing: with a curParam of 200 the maximum is 1200 from level 1
    // on, but 1000 at level 0.
    return BASE + (talent && talent.level.v > 0 ? talent.curParam : 0);
}
