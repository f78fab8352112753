/*
 * Holds the goods of the running battle and creates them when enemies die. A death leads through
 * listenDead to the rolls in handleDrop, and createDrop picks a good by weight, puts it into the
 * bag and plays a falling item for it. The panels read medicines and silks and call remove for
 * what is used; add and remove announce the change by an event. initilize starts listening and
 * clean stops it, so the two belong in pairs.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { ConfigGame } from "../../config/ConfigGame";
import type { Fjz_GoodInforVO } from "../../config/campaign/Fjz_GoodInforVO";
import { SinglePool } from "../../core/clip/SinglePool";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { once, single } from "../../engine/single";
import type { FJZ_FubenVO } from "../../model/fuben/FJZ_FubenVO";
import { FjzDropItem } from "./FjzDropItem";
import { FjzGoodVO } from "./FjzGoodVO";
import { TD_Enemy } from "./TD_Enemy";

/**
 * Labels that tell the two kinds of goods apart, both in the table and in the bag.
 */
const MEDICINE = 1;
const SILK = 2;
const MEDICINE_ODDS = 15;
const SILK_ODDS = 10;

/** What fallen enemies left in the running ambush. */
export class Fjz_BagManager {
    static get instance(): Fjz_BagManager {
        return single(Fjz_BagManager);
    }

    readonly list: FjzGoodVO[] = [];
    /**
     * Capacity of the bag, medicines and silks together.
     */
    private readonly room = new snum(20);
    private readonly pool = new SinglePool(FjzDropItem);
    /**
     * Items still falling; clean needs them because they are not in the pool at that time.
     */
    private readonly drops = new Set<FjzDropItem>();
    private level = 0;

    constructor() {
        once(Fjz_BagManager);
    }

    initilize(vo: FJZ_FubenVO): void {
        this.list.length = 0;
        // Read once at the start; it decides which goods can drop.
        this.level = vo.cur.v;
        EventManager.addListener(EventName.ROLE_DEAD, this.listenDead, this);
    }

    listenDead({ data: role }: GameEvent<BaseRole>): void {
        // Other roles leave nothing, and a full bag stops the rolls altogether.
        if (role instanceof TD_Enemy && !this.isFull) this.handleDrop(role.x, role.y);
    }

    handleDrop(x: number, y: number): void {
        // The two rolls are independent, so one enemy can leave both kinds, one or neither.
        if (MathUtils.checkOdds(MEDICINE_ODDS)) this.createDrop(MEDICINE, x, y);
        if (MathUtils.checkOdds(SILK_ODDS)) this.createDrop(SILK, x, y);
    }

    /** Nothing is dropped if this level has no goods with that label. */
    createDrop(label: number, x: number, y: number): void {
        const info = this.countDrop(label);
        if (!info) return;
        const good = new FjzGoodVO(info);
        // The good enters the bag before its item falls; the fall is just for show.
        this.add(good);
        const drop = this.pool.pop();
        this.drops.add(drop);
        drop.initData(good);
        // Once landed, the item goes back to the pool for reuse.
        drop.fall(x, y, () => {
            this.drops.delete(drop);
            this.pool.push(drop);
        });
        SoundManager.audio.play("AUDIO_DROP", 1);
    }

    countDrop(label: number): Fjz_GoodInforVO | null {
        // A row is open from level openID onwards: at level 3, rows with openID 1 to 3 count,
        // while those with 0 or less are left out.
        const open = ConfigGame.instance.dict.fuben_fjzbag.filter(row => row.openID > 0 && row.openID <= this.level && row.label === label);
        let left = MathUtils.randomIntWithMax(
            0,
            open.reduce((sum, { weight }) => sum + weight, 0),
        );
        for (const row of open) {
            // Walks the rows until the drawn number is used up. With weights 3 and 5 and a draw of
            // 4, the first row leaves 1 and the second brings it to -4, so the second is returned.
            left -= row.weight;
            if (left <= 0) return row;
        }
        return null;
    }

    add(good: FjzGoodVO): void {
        if (this.isFull) return;
        this.list.push(good);
        // Keeps equal effects together, with lower quality first; done before the event so that
        // listeners find the bag in order.
        this.list.sort((a, b) => a.baseInfo.effect - b.baseInfo.effect || a.quality - b.quality);
        EventManager.dispatchEvent(EventName.FJZ_REFRESH_BAG);
    }

    remove(good: FjzGoodVO): void {
        ArrayUtils.remove(good, this.list);
        EventManager.dispatchEvent(EventName.FJZ_REFRESH_BAG);
    }

    /**
     * Returns a new array, so callers may remove goods from the bag while going through it.
     */
    getList(label: number): FjzGoodVO[] {
        return this.list.filter(good => good.baseInfo.label === label);
    }
    get medicines(): FjzGoodVO[] {
        return this.getList(MEDICINE);
    }
    get silks(): FjzGoodVO[] {
        return this.getList(SILK);
    }

    get curNum(): number {
        return this.list.length;
    }
    get maxNum(): number {
        return this.room.v;
    }
    get isFull(): boolean {
        return this.curNum >= this.maxNum;
    }

    clean(): void {
        EventManager.removeListener(EventName.ROLE_DEAD, this.listenDead, this);
        // Destroys the items in mid-air, then the pool is cleaned for those that have landed.
        for (const drop of this.drops) drop.destroy();
        this.drops.clear();
        this.pool.clean();
        this.list.length = 0;
    }
}
