/*
 * Plays the introduction as a chain in which each step starts the next. The entered name goes out
 * with the create request, whose reply starts the television scene; from there, delays and
 * dialogues lead through sparks and fall to the home scene. Delays are tweens on the view, while
 * dialogues go through the shared DialogFrame. Steps are passed as bare methods, so the helpers
 * `talk` and `after` must supply `this`.
 */
import { Dialog } from "../config/ids/Dialog";
import { FirstEquip } from "../config/ids/Equip";
import { Hero } from "../config/ids/Hero";
import { row } from "../config/row";
import { Layers } from "../core/Layers";
import { BasePanel } from "../core/panel/BasePanel";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { SceneParam } from "../core/scene/SceneParam";
import { SoundManager } from "../core/sound/SoundManager";
import { MethodUtils } from "../core/utils/MethodUtils";
import { Ink } from "../engine/inks";
import { Tween } from "../engine/Tween";
import { Guide_Put_Equip_Obj } from "../mission/guide/Guide_Put_Equip_Obj";
import { EquipProxy } from "../model/equip/EquipProxy";
import { GoodUtils } from "../model/good/GoodUtils";
import { HeroProxy } from "../model/hero/HeroProxy";
import { Store_Create_Req } from "../net/store/Store_Create_Req";
import { platform } from "../platform/platform";
import { EffectManager } from "../ui/effects/EffectManager";
import { DialogFrame } from "../ui/frames/DialogFrame";
import { NameCreatePanel } from "./NameCreatePanel";
import { PrologueUI } from "./PrologueUI";

/** The first minutes of a lord: his name, his last evening at home, his landing. */
export class ProloguePanel extends BasePanel<PrologueUI> {
    protected override readonly view = PrologueUI;
    private readonly naming = new NameCreatePanel(this.nameCallback, this);
    private readonly request = new Store_Create_Req();
    /**
     * Belongs to this panel and is not reset, so each new panel gives the gifts once more.
     */
    private gifted = false;

    constructor() {
        super(true, 1);
        this.request.initCallback(this.createCallback, this);
    }

    override show(): void {
        super.show();
        this.naming.show();
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.frameLayer);
    }

    private nameCallback(name: string): void {
        // Comes before the send, so that the proxies already hold the hero and his equipment when
        // the request goes out.
        this.giveFirst();
        this.request.send(name);
    }

    /** Gives the first hero and his equipment; only once, as a refused name starts this again. */
    private giveFirst(): void {
        // Without this, a second name would add the hero again and push a second copy of each
        // piece into the list.
        if (this.gifted) return;
        this.gifted = true;
        HeroProxy.instance.addEmploy(Hero.FIRST);
        for (const id of Object.values(FirstEquip)) EquipProxy.instance.list.push(GoodUtils.createEquip(row("equip", id)));
    }

    private createCallback(): void {
        platform.submitLogin(true);
        this.naming.close();
        SoundManager.audio.play("AUDIO_PROLOGUE");
        this._ui.showTV();
        // The third line of text has faded in after 3 * 1000 + 500 = 3500 ms, which leaves one
        // second to read it.
        this.after(4500, this.closeTV);
    }

    private closeTV(): void {
        SoundManager.audio.stopAll();
        SoundManager.audio.play("AUDIO_TV_CLOSE");
        this._ui.closeTV();
        // The picture needs 300 ms to shrink, so the screen rests for a second before music and
        // dialogue begin.
        this.after(1300, () => {
            SoundManager.music.play("BGM_FUNNY");
            this.talk(Dialog.PROLOGUE_1, this.showSparks);
        });
    }

    private showSparks(): void {
        SoundManager.audio.play("AUDIO_SPARK");
        MethodUtils.mcVisible(this._ui.mc, true);
        this.after(300, () => this.talk(Dialog.PROLOGUE_2, this.fall));
    }

    private fall(): void {
        EffectManager.addScreenColor(Ink.plain, 1500, "AUDIO_TRANS");
        SoundManager.music.play("BGM_WARM");
        // The sparks and the room are swapped at once, while the dialogue waits for the same 1500
        // ms that the screen colour is given.
        MethodUtils.mcVisible(this._ui.mc, false);
        this._ui.groupTV.visible = false;
        this._ui.groupMain.visible = true;
        this.after(1500, () => this.talk(Dialog.PROLOGUE_3, this.enter));
    }

    private enter(): void {
        // Ends the chain; the guide object travels as scene data. The promise is not awaited, as
        // nothing here follows it.
        void SceneManager.instance.create(SceneID.HOME, { type: SceneParam.GUIDE, data: new Guide_Put_Equip_Obj() });
    }

    private talk(dialog: Dialog, next: () => void): void {
        DialogFrame.instance.create(dialog, next, this, 0);
    }

    /** Delayed call that is cancelled with the view. */
    private after(ms: number, next: () => void): void {
        // Callers pass methods such as `this.closeTV` unbound; `call(this)` gives them the panel
        // back. Arrow functions ignore it.
        Tween.get(this._ui)
            .wait(ms)
            .call(() => next.call(this));
    }

    override destroy(): void {
        super.destroy();
        this.naming.destroy();
        this.request.destroy();
        // The frame is shared and may still hold a callback into this panel, so it goes down
        // together with the panel.
        DialogFrame.instance.destroy();
    }
}
