/*
 * Runs a guild war stage on top of the general mission. load fetches the background, and overInit
 * sets up gathering, the waves and the title from the stage's base data. A victory is reported at
 * once and again on leaving, while quitting sends a finish request instead. Both ways out go
 * through leave, which waits for the server's answer before the scene changes. The two requests
 * are kept in fields, so that a retry uses the same one and destroy can end it.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { AutoGather_Mission_Manager } from "../../battle/gather/AutoGather_Mission_Manager";
import { GatherManager } from "../../battle/gather/GatherManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { WinNonePanel } from "../../battle/screen/WinNonePanel";
import { Lang } from "../../config/Lang";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { Image } from "../../engine/Image";
import { Resources } from "../../engine/Resources";
import { AMission } from "../../mission/AMission";
import { MissionWaveHandler } from "../../mission/wave/MissionWaveHandler";
import type { FarwarVO } from "../../model/union/FarwarVO";
import { Farwar_Finish_Req } from "../../net/req/union/Farwar_Finish_Req";
import { Farwar_Win_Req } from "../../net/req/union/Farwar_Win_Req";
import { sendAside } from "../../net/sendAside";
import { FarwarText } from "./FarwarText";

/**
 * load and overInit both take the key from here, so the picture shown is the one that was loaded.
 */
const keyOf = ({ baseInfo }: FarwarVO): string => `BATTLE_FARWAR_BG${baseInfo.bgID}_jpg`;

/** The fight for a stage of the guild war; its rewards come with the guild's count of won stages. */
export class Battle_Farwar extends AMission<FarwarVO> {
    private readonly vo: FarwarVO;
    private _win: WinNonePanel | null = null;
    private winReq: Farwar_Win_Req | null = null;
    private finishReq: Farwar_Finish_Req | null = null;

    /** Loads the background before the battle is shown. */
    static async load({ data }: BattleParam<FarwarVO>): Promise<void> {
        await Resources.loadFiles(keyOf(data));
    }

    constructor(param: BattleParam<FarwarVO>) {
        super(param, "BGM_BATTLE_FARWAR", 2);
        this.vo = param.data;
    }

    /**
     * Empty on purpose: a stage has no enemy town, only waves.
     */
    protected override createEnemyTown(): void {}

    protected override overInit(): void {
        const { id, gatherArr, attArr, waveArr } = this.vo.baseInfo;
        GatherManager.instance.layout(gatherArr);
        this.use(AutoGather_Mission_Manager.instance);
        const wave = new MissionWaveHandler();
        // The handler is set up with this battle and the stage's attackers before it becomes the
        // mission's wave.
        wave.initilize(this, attArr, waveArr);
        this.wave = wave;
        // Index 0 puts the picture beneath whatever the layer already holds.
        BattleManager.instance.layer.bg.addChildAt(new Image(keyOf(this.vo)), 0);
        this.main.UI.txtTitle.text = Lang.load(FarwarText.STAGE, null, id);
        this.main.UI.hideStars();
    }

    /** Reports the victory at once, so that it counts for the guild even if the page is closed now. */
    protected override handleWin(): void {
        super.handleWin();
        ScrollManager.instance.handleWin(false);
        // Nothing waits for this request. The one sent by handleWinQuit carries the same id, and
        // its answer decides when the player leaves.
        void sendAside(new Farwar_Win_Req(), this.vo.baseInfo.id);
    }

    protected override confirmWin(): void {
        super.confirmWin();
        this._win = new WinNonePanel(this.handleWinQuit, this);
        this._win.show();
    }

    override handleWinQuit(): void {
        // Created on the first press and kept, so pressing again after a lost connection sends the
        // same request object.
        this.winReq ??= new Farwar_Win_Req();
        this.leave(this.winReq, this.confirmQuit);
    }

    override handleQuit(): void {
        this.leaveFor(this.confirmQuit);
    }

    /** Frees the stage for the guild first. */
    override leaveFor(next: () => void): void {
        // Serves both the quit button, which goes on to the guild war scene, and callers with
        // another destination.
        this.finishReq ??= new Farwar_Finish_Req();
        this.leave(this.finishReq, next);
    }

    /** Leaves even if the server refuses; without a response the player can retry. */
    private leave(request: Farwar_Win_Req | Farwar_Finish_Req, next: () => void): void {
        // The callback is set on each attempt, because a retry may come with a different next. Any
        // failure other than "refused" changes nothing, and the player stays in the battle.
        request.initCallback(next, this, why => {
            if (why === "refused") next();
        });
        request.send(this.vo.baseInfo.id);
    }

    confirmQuit(): void {
        void SceneManager.instance.create(SceneID.UNION_FARWAR);
    }

    override destroy(): void {
        super.destroy();
        // Stays null unless the fight was won. The requests likewise exist only if the player
        // tried to leave that way.
        this._win?.destroy();
        this.winReq?.destroy();
        this.finishReq?.destroy();
    }
}
