import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { Notice } from "../../model/notify";
import { ask } from "../../net/ask";
import { Gm_Black_Req } from "../../net/req/gm/Gm_Black_Req";
import { Gm_Rank_Req } from "../../net/req/gm/Gm_Rank_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { emptyFields, readFields, WORD, wholeOf } from "../readFields";
import { AGmToolPanel } from "./AGmToolPanel";
import type { GmRankItem } from "./GmRankItem";
import { GmRankUI } from "./GmRankUI";

/** Reads a leaderboard and takes cheats off it. */
export class GmRankPanel extends AGmToolPanel<GmRankUI> {
    protected override readonly view = GmRankUI;
    private readonly read = new Gm_Rank_Req();
    private readonly black = new Gm_Black_Req();
    /** The board that is shown. */
    private board = 0;

    constructor() {
        super(true, 0);
    }

    protected override reset(): void {
        emptyFields(this._ui.txtID);
        this._ui.scroll.dataList = [];
    }

    override onPanel({ nameType, data }: PanelEvent<GmRankUI | GmRankItem, RankData>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnRead") void this.open();
        else if (nameType === "btnBlack") this.askBan(data);
    }

    private async open(): Promise<void> {
        const filled = readFields(this._ui.txtID);
        if (!filled) return;
        const board = wholeOf(filled[0]);
        const answer = await ask(this.read, board);
        if (!answer) return;
        this.board = board;
        this._ui.scroll.dataList = answer[0];
        if (!answer[0].length) ConfirmFrame.instance.create("当前排行榜上暂无数据！");
    }

    private askBan(entry: RankData): void {
        PromptFrame.instance.create(`确定要封禁该玩家（${entry.uid}）吗？`, () => void this.ban(entry));
    }

    private async ban(entry: RankData): Promise<void> {
        if (!(await ask(this.black, this.board, entry.uid))) return;
        this._ui.scroll.removeData(entry);
        Notice.wordText("账号封禁完成！", WORD.good, WORD.size);
        SoundManager.audio.play("AUDIO_ERROR");
    }
}
