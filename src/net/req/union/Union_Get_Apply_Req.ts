import { UnionApplyData } from "./UnionApplyData";
import { UnionOperateReq } from "./UnionOperateReq";

/** Fetches who wants to join, the strongest first. */
export class Union_Get_Apply_Req extends UnionOperateReq<"union_getapply", UnionApplyData[]> {
    constructor() {
        super("union_getapply");
    }

    override confirmData(texts: string[]): void {
        this.finish(texts.flatMap(readApply).sort((a, b) => b.battlerate - a.battlerate));
    }
}

/** Nothing when the text cannot be read. */
function readApply(text: string): UnionApplyData[] {
    try {
        return [new UnionApplyData(JSON.parse(text))];
    } catch {
        return [];
    }
}
