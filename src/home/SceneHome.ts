/*
 * Runs the town screen. When it is shown it checks in with the IndentProxy, starts music and a
 * loop of animal sounds, and opens the home panel and the asset bar. Guidance comes last, in
 * leadOn, which runs at once or is handed to TroubleFrame as a callback if its list has entries.
 * Requests for a module are passed on to the panel, which exists only between overShow and
 * destroy.
 */
import { Layers } from "../core/Layers";
import { BaseScene } from "../core/scene/BaseScene";
import { SoundManager } from "../core/sound/SoundManager";
import { LoopTimer } from "../core/timer/LoopTimer";
import { MathUtils } from "../core/utils/MathUtils";
import { place } from "../engine/Place";
import { Guide_Put_Equip_Obj } from "../mission/guide/Guide_Put_Equip_Obj";
import { GuideManager } from "../mission/guide/GuideManager";
import { EquipProxy } from "../model/equip/EquipProxy";
import { LordProxy } from "../model/lord/LordProxy";
import { IndentProxy } from "../model/pay/IndentProxy";
import { HellProxy } from "../model/unlock/HellProxy";
import { UnlockProxy } from "../model/unlock/UnlockProxy";
import { AssetTopPanel } from "../town/asset/AssetTopPanel";
import { TroubleFrame } from "../ui/frames/TroubleFrame";
import { HomePanel } from "./HomePanel";
import type { TownButton } from "./modules";

/** Where the player comes back to after every outing. */
export class SceneHome extends BaseScene {
    private panel: HomePanel | null = null;
    private asset: AssetTopPanel | null = null;
    private readonly timer = new LoopTimer(1);

    protected override overShow(): void {
        IndentProxy.instance.checkInHome();
        this.playBGM();
        this.timer.start(10, this.onLoop, this);
        this.panel = new HomePanel();
        this.panel.show();
        this.asset = new AssetTopPanel();
        this.asset.show();
        place(this.asset.UI!, { right: 15, top: 6 });
        // Comes after the panel is made, because leadOn may call lead() on it straight away.
        if (TroubleFrame.list.length) TroubleFrame.instance.initilize(() => this.leadOn());
        else this.leadOn();
    }

    private leadOn(): void {
        this.leadNewcomer();
        this.showNews();
    }

    /** Announces a feature unlocked by a victory after which the player closed the game. */
    private showNews(): void {
        const row = UnlockProxy.instance.getInfoWithHell(HellProxy.instance.news.v);
        // A scene entered with a parameter announces nothing.
        if (row && !this._param) GuideManager.instance.create(row);
    }

    /** Shows newcomers the arrow to their next task, or resumes the first tutorial if it was interrupted. */
    private leadNewcomer(): void {
        const { cur, isNewcomer } = HellProxy.instance;
        const { list } = LordProxy.instance.vo.hero;
        if (!isNewcomer || !list.length) return;
        // True for a single hero with every equipment slot empty; the length test also guards
        // list[0].
        const isBare = list.length === 1 && list[0].body.list.every(({ equip }) => !equip);
        // The tutorial resumes only if there is a piece of equipment to put on. In all other cases
        // a newcomer gets the panel's arrow.
        if (!this._param && cur.v === 1 && isBare && EquipProxy.instance.list.length)
            GuideManager.instance.create(new Guide_Put_Equip_Obj(true));
        else this.panel?.lead();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_HOME");
    }

    /** The button alone, or with what its window shows. */
    protected override showModule(data: TownButton | [TownButton, ...unknown[]]): void {
        // For example, ["X", 3] becomes showModule("X", [3]), while a plain "X" passes no second
        // argument.
        if (typeof data === "string") this.panel?.showModule(data);
        else this.panel?.showModule(data[0], data.slice(1));
    }

    /** The animals of the town. */
    private onLoop(): void {
        // The timer keeps running while the frame layer is hidden, so sounds return with it.
        if (Layers.frameLayer.visible) SoundManager.audio.play(`AUDIO_ANIMAL0${MathUtils.randomIntWithMax(1, 6)}`);
    }

    override destroy(): void {
        super.destroy();
        // The panels are still null if overShow never ran, hence the optional calls.
        this.panel?.destroy();
        this.asset?.destroy();
        this.panel = this.asset = null;
        this.timer.destroy();
    }
}
