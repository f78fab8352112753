/*
 * Shows the player's account and lets him set two volumes and the vibration. The constructor fills
 * in the number, name, switch and sliders, while level and experience wait for initilize. Each
 * slider move goes straight into OptionProxy, and the music slider also acts on the sound that is
 * playing. The vibration switch is handled here; taps on the other parts go to the base class.
 * showName and showRest can be called again from outside when the name or the save cooldown
 * changes.
 */
import { type Container, Rectangle } from "pixi.js";
import { Setting } from "../../config/ids/Setting";
import { Lang } from "../../config/Lang";
import { DragCompt } from "../../core/comp/DragCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import type { BaseTimer } from "../../core/timer/BaseTimer";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { LordProxy } from "../../model/lord/LordProxy";
import { OptionProxy } from "../../model/option/OptionProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { OptionText } from "./OptionText";

/** Where the knobs of the volumes run. */
const TRACK = { x: 230, width: 210 };

/** The player's account, volumes and vibration. */
export class OptionUI extends LayoutEUI {
    declare readonly txtID: Label;
    declare readonly txtName: Label;
    declare readonly txtLevel: Label;
    declare readonly txtExp: Label;
    declare readonly imgExp: Image;
    declare readonly imgAudioItem: Image;
    declare readonly imgAudioBar: Image;
    declare readonly imgMusicItem: Image;
    declare readonly imgMusicBar: Image;
    declare readonly btnShake: Image;
    declare readonly btnSave: Button;
    declare readonly btnClose: Image;
    declare readonly btnIcon: Image;
    declare readonly btnRename: Image;
    declare readonly btnLogout: Box;
    declare readonly btnAgree: Box;
    declare readonly btnQQ: Box;
    declare readonly btnPolicy: Box;

    constructor() {
        super("OPTION_UI");
        const { cache } = StoreProxy.instance;
        this.txtID.text = Lang.load(OptionText.PLAYER_NUMBER, null, cache.account?.uid ?? 0, cache.serverid);
        this.showName();
        this.showShake();
        const option = OptionProxy.instance;
        this.addSlider(this.imgAudioItem, this.imgAudioBar, option.volAudio, volume => {
            option.volAudio = volume;
        });
        this.addSlider(this.imgMusicItem, this.imgMusicBar, option.volMusic, volume => {
            option.volMusic = volume;
            // A playing track gets the new volume at once, on a scale of 0 to 1, so 55 becomes
            // 0.55. A current sound without a channel is left alone; the scene's music is started
            // only if there is no current sound.
            const { curSound } = SoundManager.music;
            if (curSound?.channel) curSound.channel.volume = volume / 100;
            // No track is playing when the volume was too low at the start.
            else if (!curSound) SceneManager.instance.cur?.playBGM();
        });
        this.initBtnTouch([this.btnSave]);
        this.initDisplayTouch([
            ...[this.btnClose, this.btnIcon, this.btnRename, this.btnShake],
            ...[this.btnLogout, this.btnAgree, this.btnQQ, this.btnPolicy],
        ]);
        tapOnce(this.btnShake);
    }

    initilize(): void {
        const { level, curExp, totalExp, isMaxLevel } = LordProxy.instance.vo;
        this.txtLevel.text = `Lv${level.v}`;
        this.txtExp.text = isMaxLevel ? "---/---" : `${curExp.v}/${totalExp}`;
        // With 350 of 500 points the bar is scaled to 0.7. The limit of 1 keeps it inside its
        // frame if curExp is above totalExp, and at the top level the ratio is not used at all.
        this.imgExp.scale.x = isMaxLevel ? 1 : Math.min(1, curExp.v / totalExp);
    }

    showName(): void {
        this.txtName.text = StoreProxy.instance.store.nickname;
    }

    /** Shows the cooldown of the save button. */
    showRest({ running, leftTime }: BaseTimer): void {
        this.btnSave.enabled = !running;
        // Rounding up makes the last 0.2 seconds read "(1s)", so no zero is shown while time is
        // left.
        this.btnSave.text = running ? `(${Math.ceil(leftTime)}s)` : Lang.load(OptionText.SAVE);
    }

    /**
     * Ties a knob and its bar to one setting. Settings run from 0 to 100 but the drag and the bar
     * from 0 to 1, so a volume of 40 starts both at 0.4.
     */
    private addSlider(knob: Image, bar: Image, volume: number, change: (volume: number) => void): void {
        // The area has no height, which leaves the knob on the row where the layout put it; along
        // x it spans 230 to 440.
        const drag = new DragCompt(knob, knob.parent!, new Rectangle(TRACK.x, knob.y, TRACK.width, 0));
        drag.open_lock_posy = drag.open_stage_move = true;
        // Set before the move function is added, so placing the knob does not write the setting
        // back.
        drag.scaleX = bar.scale.x = volume / 100;
        drag.addMoveFunc(() => {
            bar.scale.x = drag.scaleX;
            // Rounded down to a whole number: 0.456 is stored as 45.
            change(Math.floor(100 * drag.scaleX));
        });
    }

    private showShake(): void {
        this.btnShake.source = OptionProxy.instance.isOpen(Setting.SHAKE) ? "RADIO_SWITCH1_png" : "RADIO_SWITCH0_png";
    }

    protected override onDown(part: Container): void {
        if (part === this.btnShake) this.turnShake();
        else super.onDown(part);
    }

    private turnShake(): void {
        const option = OptionProxy.instance;
        option.setOpen(Setting.SHAKE, option.isOpen(Setting.SHAKE) ? 0 : 1);
        // Read again after the change, so the phone shakes as a sample only when the switch has
        // just been turned on.
        if (option.isOpen(Setting.SHAKE)) EffectManager.shakePhone(false);
        this.showShake();
        SoundManager.audio.play("AUDIO_CLICK");
    }
}
