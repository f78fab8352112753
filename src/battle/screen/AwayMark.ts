import { GameCore } from "../../core/GameCore";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { place } from "../../engine/Place";
import { setTouch } from "../../engine/Touch";
import { Tween } from "../../engine/Tween";
import { showHero } from "../../ui/faces";
import { CampManager } from "../manager/CampManager";
import type { BaseRole } from "../role/BaseRole";
import type { BattleHeroVO } from "../vo/BattleHeroVO";

/** Seconds without a hero in sight before the mark shows. */
const DELAY = 1.5;
const EDGE = 6;
/** A hero this near to the edge of the stage, in pixels, counts as out of sight. */
const IN_SIGHT = 50;

/** An arrow at the edge of the stage that points to the nearest hero while none is in sight; a tap scrolls there. */
export class AwayMark extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly imgLeft: Image;
    declare readonly imgRight: Image;
    private hero: BaseRole | null = null;
    private seconds = 0;

    constructor(lead: (hero: BaseRole) => void) {
        super("BATTLE_AWAY_UI");
        this.label = "AwayMark";
        this.visible = false;
        setTouch(this, "self");
        this.on("pointertap", () => {
            SoundManager.audio.play("AUDIO_CLICK");
            lead(this.hero!);
        });
    }

    /** `position`: the field's scroll position, `null` while the player cannot scroll. */
    update(position: number | null): void {
        const nearest = position === null ? null : nearestAway(position);
        this.seconds = nearest ? this.seconds + GameCore.DELTA : 0;
        if (this.seconds < DELAY) this.visible = false;
        else this.point(nearest!, nearest!.x + position! < 0);
    }

    private point(hero: BaseRole, left: boolean): void {
        if (!this.visible) Tween.get(this).to({ scale: 1.15 }, 0).to({ scale: 1 }, 400, Ease.backOut);
        this.visible = true;
        if (this.hero === hero && this.imgLeft.visible === left) return;
        this.hero = hero;
        const { baseInfo, heroVO } = hero.vo as BattleHeroVO;
        showHero(this, { roleInfo: baseInfo, heroInfo: heroVO.heroInfo });
        this.imgLeft.visible = left;
        this.imgRight.visible = !left;
        place(this, { top: 196, middle: true, ...(left ? { left: EDGE } : { right: EDGE }) });
    }
}

/** The hero nearest to the visible part of the field; null when one is in sight. */
function nearestAway(position: number): BaseRole | null {
    let nearest: BaseRole | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (const hero of CampManager.instance.friendHero) {
        const x = hero.x + position;
        const far = Math.max(IN_SIGHT - x, x + IN_SIGHT - Layers.sw);
        if (far <= 0) return null;
        if (far < least) [nearest, least] = [hero, far];
    }
    return nearest;
}
