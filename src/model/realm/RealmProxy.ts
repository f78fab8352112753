/** The realm battles. */
export class RealmProxy extends StageList<RealmVO> implements Holder {
    static get instance(): RealmProxy {
        return single(RealmProxy);
    }

    constructor() {
        super();
        once(RealmProxy, "instance!");
    }

    set configs(rows: RealmInforVO[]) {
        this.setList(rows.map(row => new RealmVO(row)));
    }
}
