/*
 * Plays the breaking of the lock over the realm gate and then leads into the realm scene. The
 * timer calls addStone at short gaps and finally gather, which sends the stones to the lock. From
 * there a single tween chain on the black cover sets the pace for strike, shatter and finish. The
 * input lock taken in start is held until finish or destroy releases it.
 */
import type { Container } from "pixi.js";
import { Counter } from "../../config/ids/Counter";
import { Dialog } from "../../config/ids/Dialog";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ease } from "../../engine/Ease";
import { Ink } from "../../engine/inks";
import { MovieClip } from "../../engine/MovieClip";
import { FILL, place } from "../../engine/Place";
import { Rect } from "../../engine/Rect";
import { Tween } from "../../engine/Tween";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import type { RealmEntryUI } from "./RealmEntryUI";

/**
 * The timer values give about fifteen stones, one every 0.1 over 1.5 seconds; "from" holds the two
 * heights at which a stone may start.
 */
const STONES = { seconds: 1.5, gap: 0.1, from: [-100, 1100] };
const LOCK_Y = 66;

/** The stones of all towers fly together and break the lock of the realms. */
export class InterLude_Unlock_Stone {
    private readonly _black = new Rect(0);
    private readonly _timer = new GapTimer(2);
    private readonly _stones: MovieClip[] = [];

    /** Locks input and hides the close button, so that the animation cannot be interrupted. */
    start(): void {
        Layers.setLock(true, this);
        this.gate.btnClose.visible = false;
        Layers.popLayer.addChild(this._black);
        place(this._black, FILL);
        this._black.alpha = 0;
        Tween.get<Container>(this._black).to({ alpha: 0.5 }, 300);
        this._timer.startNow(STONES.gap, STONES.seconds, this.addStone, this.gather, this);
    }

    private get gate(): RealmEntryUI {
        // Finds the UI by the label that RealmEntryPanel sets in its layout. The cast hides a
        // failed lookup, so the gate must be on display while the animation runs.
        return Layers.getUI("RealmEntryUI", false) as RealmEntryUI;
    }

    private addStone(): void {
        const { sw, sh } = Layers;
        const stone = new MovieClip(AssetDict.getAni("SEQ_RUNE_STONE"));
        stone.position.set(MathUtils.randomNum(0, sw), ArrayUtils.randomOne(STONES.from));
        stone.alpha = 0;
        stone.play();
        Layers.popLayer.addChild(stone);
        // The middle three fifths of the screen in both directions, so that no stone comes to rest
        // at the border.
        const to = { x: MathUtils.randomNum(0.2, 0.8) * sw, y: MathUtils.randomNum(0.2, 0.8) * sh, alpha: 1 };
        Tween.get<Container>(stone).to(to, 300, Ease.quartOut);
        this._stones.push(stone);
        SoundManager.audio.play("SKILL_ARROW");
    }

    /** All stones strike the lock at once. */
    private gather(): void {
        for (const stone of this._stones)
            Tween.get<Container>(stone).wait(1000).to({ x: Layers.hw, y: LOCK_Y, alpha: 0 }, 500, Ease.backIn);
        Tween.get(this._black)
            .wait(1450)
            .call(() => this.strike())
            .wait(500)
            .call(() => this.shatter())
            .wait(1000)
            .call(() => this.finish());
    }

    private strike(): void {
        SoundManager.audio.play("HIT_BREAK");
        ShakeEffect.create(false, 60);
    }

    private shatter(): void {
        EffectManager.addScreenColor(Ink.bad, 500, "SKILL_BREAK");
        const { mcLock } = this.gate;
        this._black.visible = mcLock.visible = false;
        // The break animation takes over at the place of the lock, which has just been hidden.
        EffectManager.addMovieClip("SEQ_EVIL_ENTRY_BREAK", mcLock.x, mcLock.y, Layers.topLayer);
    }

    private finish(): void {
        // Input has to be free again before the dialog opens, or the player could not answer it.
        // The realms count as opened once its callback runs.
        Layers.setLock(false, this);
        DialogFrame.instance.create(Dialog.GATE_BROKEN, () => {
            MarkProxy.instance.addValue(Counter.REALM_OPENED);
            void SceneManager.instance.create(SceneID.REALM, null, true);
        });
    }

    destroy(): void {
        Layers.setLock(false, this);
        this._timer.destroy();
        for (const part of [...this._stones, this._black]) {
            // Removing the tweens of the cover also drops the pending strike, shatter and finish,
            // which must not run after the scene has gone.
            Tween.removeTweens(part);
            part.removeFromParent();
        }
        this._stones.length = 0;
    }
}
