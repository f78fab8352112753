/*
 * Puts the tower's panel and the energy panel on one scene, and decides on showing it whether a
 * guide about the team is due.
 */
import { TEAM } from "../../config/hero/team";
import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { Guide_Fill_Team_Obj } from "../../mission/guide/Guide_Fill_Team_Obj";
import { Guide_Set_Team_Obj } from "../../mission/guide/Guide_Set_Team_Obj";
import { GuideManager } from "../../mission/guide/GuideManager";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { AssetEnergyPanel } from "../../town/asset/AssetEnergyPanel";
import { HellPanel } from "./HellPanel";

/** Before the tower whose floors open the game's features one by one. */
export class SceneHell extends APanelScene {
    protected readonly panels = [new HellPanel(), new AssetEnergyPanel()];
    protected readonly music = "BGM_SECRET";

    /** Loads the background before the transition ends. */
    static async load(): Promise<void> {
        await Resources.loadFiles("HELL_BG_jpg");
    }

    protected override overShow(): void {
        super.overShow();
        const { cur, teamList, isNewcomer } = HellProxy.instance;
        const heroes = LordProxy.instance.vo.hero.list.length;
        // The goal shrinks with the heroes owned: a newcomer with three heroes, all in the team,
        // isn't short even if TEAM is larger.
        const isShort = isNewcomer && teamList.length < Math.min(TEAM, heroes);
        const hasTeam = teamList.length > 0;
        // Up to floor 1 a guide is created in any case: the filling one for a newcomer's team that
        // is begun but short, else the setting one, told whether a team exists. On later floors
        // only a short team gets one.
        if (cur.v <= 1 && !(hasTeam && isShort)) GuideManager.instance.create(new Guide_Set_Team_Obj(hasTeam));
        else if (isShort) GuideManager.instance.create(new Guide_Fill_Team_Obj());
    }

    /** No secrets in this scene. */
    protected override checkSecret(): void {}
}
