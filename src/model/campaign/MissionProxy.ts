/** The story missions. */
export class MissionProxy extends StageList<MissionVO> implements Holder {
    static get instance(): MissionProxy {
        return single(MissionProxy);
    }

    constructor() {
        super();
        once(MissionProxy, "instance!");
    }

    set configs(rows: MissionInforVO[]) {
        this.setList(rows.map(row => new MissionVO(row)));
    }

    getAreaID(id: number): number | null {
        return this.getVO(id)?.baseInfo.areaID ?? null;
    }
}
