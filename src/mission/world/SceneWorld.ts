import { Counter } from "../../config/ids/Counter";
import { Area } from "../../config/ids/Mission";
import { APanelScene } from "../../core/scene/APanelScene";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam, type SceneStart } from "../../core/scene/SceneParam";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { AssetEnergyPanel } from "../../town/asset/AssetEnergyPanel";
import { TroubleFrame } from "../../ui/frames/TroubleFrame";
import { Guide_Next_Area_Obj } from "../guide/Guide_Next_Area_Obj";
import { GuideManager } from "../guide/GuideManager";
import { SecretManager } from "../secret/SecretManager";
import { WorldPanel } from "./WorldPanel";

/** The map on which the lord chooses what to fight for. */
export class SceneWorld extends APanelScene<SceneStart<number>> {
    private readonly _panel = new WorldPanel();
    protected readonly panels = [this._panel, new AssetEnergyPanel()];
    protected readonly music = "BGM_WORLD";

    /** Loads the background before the transition ends. */
    static async load(param: SceneStart<number> | null): Promise<void> {
        const area = param?.type === SceneParam.SHOW_MODULE ? param.data : AreaProxy.instance.curWorld.baseInfo.id;
        await Resources.loadFiles(`MISSION_BG${area}_jpg`);
    }

    protected override overShow(): void {
        super.overShow();
        if (TroubleFrame.list.length) TroubleFrame.instance.initilize();
        const { captive } = MissionProxy.instance;
        // the player closed the game after the victory, before the attempt to recruit the general
        if (captive) void SceneManager.instance.jump(SceneID.CAPTURE, captive.baseInfo);
        else this.check_guide_next_area();
    }

    /** Shows once, after the first area is won, how to reach the others. */
    check_guide_next_area(): void {
        const first = AreaProxy.instance.getVO(Area.FIRST);
        if (!first?.isFinish || MarkProxy.instance.isFinish(Counter.NEXT_AREA_GUIDE)) return;
        AreaProxy.instance.curWorld = first;
        this._panel.showTown(first);
        MarkProxy.instance.addValue(Counter.NEXT_AREA_GUIDE);
        GuideManager.instance.create(new Guide_Next_Area_Obj());
        SoundManager.music.play("BGM_SUCCESS");
    }

    protected override showModule(id: number): void {
        const area = AreaProxy.instance.getVO(id);
        if (!area) return;
        AreaProxy.instance.curWorld = area;
        this._panel.showTown(area);
    }

    /** Without stars yet: they are placed for each area. */
    protected override checkSecret(): void {
        SecretManager.instance.initilize(false);
    }
}
