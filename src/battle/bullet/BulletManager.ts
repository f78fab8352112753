/*
 * Owns the battle's bullets, either flying in the list or waiting in the pool of their kind.
 * create moves one from pool to list and launches it, update steps the list, and recyle, handed to
 * stepAll, brings a bullet back to its pool.
 */
import type { BulletInforVO } from "../../config/hero/BulletInforVO";
import { SinglePool } from "../../core/clip/SinglePool";
import { stepAll } from "../../core/stepAll";
import { single } from "../../engine/single";
import type { BaseRole } from "../role/BaseRole";
import type { ABullet } from "./ABullet";
import { CurveBullet } from "./CurveBullet";
import { LinkBullet } from "./LinkBullet";
import { TrackBullet } from "./TrackBullet";

/** All flying bullets, and pools of those to use again. */
export class BulletManager {
    static get instance(): BulletManager {
        return single(BulletManager);
    }

    /**
     * The pools must be declared before the table below, because fields are initialised in order
     * and the table reads them.
     */
    readonly pool_track = new SinglePool(TrackBullet);
    readonly pool_curve = new SinglePool(CurveBullet);
    readonly pool_link = new SinglePool(LinkBullet);
    /** By the kinds of bullet rows. */
    private readonly pools: Record<number, SinglePool<ABullet> | undefined> = {
        1: this.pool_track,
        2: this.pool_curve,
        3: this.pool_link,
    };
    private readonly list: ABullet[] = [];

    initilize(): void {
        this.list.length = 0;
    }

    /** None for a row of an unknown kind. */
    create(info: BulletInforVO, target: BaseRole, x: number, y: number): ABullet | null {
        // Kinds 1 to 3 have a pool; a row of kind 4 gives null, which callers have to check before
        // they fill in hurtData.
        const bullet = this.pools[info.type]?.pop();
        if (!bullet) return null;
        this.list.push(bullet);
        bullet.initilize(info, target, x, y);
        return bullet;
    }

    update(): void {
        stepAll(this.list, this.recyle);
    }

    /**
     * An arrow function, so it keeps its this when passed to stepAll as a bare callback. The pool
     * is found through baseInfo, which a bullet's own recyle leaves in place.
     */
    readonly recyle = (bullet: ABullet): void => {
        this.pools[bullet.baseInfo.type]?.push(bullet);
        bullet.recyle();
    };

    clean(): void {
        // Waiting bullets are known to the pools and flying ones to the list, so both have to be
        // cleared.
        for (const pool of [this.pool_track, this.pool_curve, this.pool_link]) pool.clean();
        for (const bullet of this.list) bullet.destroy();
        this.list.length = 0;
    }
}
