namespace ME.Data;

public sealed partial class cTactics
{
    public sealed class Instructions
    {
        public byte formationid;
        public TacticsOption attackingstyle = new(1);
        public bool counterattack;
        public bool menbehindball;
        public TacticsOption width = new(2);
        public TacticsOption mentality = new(3);
        public TacticsOption passingstyleid = new(2);
        public bool playoffside;
        public TacticsOption pressingid = new(2);
        public TacticsOption tacklingstyle = new(3);
        public TacticsOption tempoid = new(2);
        public TacticsOption workrateid = new(2);
        public TacticsOption formationFluidityid = new(2);
        public bool sweeperKeeper;
        public TacticsOption timewasting = new(2);
        public bool tightmarking;
        public bool useplaymaker;
        public bool usetargetman;
        public int[] plyrinst = new int[11];
        public TacticsRole[] playerRoles = new TacticsRole[11];
        public TacticsOption attforwards = new(1);
        public TacticsOption attmidfielders = new(1);
        public TacticsOption attwingers = new(1);
        public TacticsOption attbuildupplay = new(2);
        public TacticsOption backline = new(2);
        public TacticsOption creativity = new(2);

        // Takers are line-up slots, counted from 0.
        public TacticsOption captain = new(7);
        public TacticsOption penaltytaker = new(7);
        public TacticsOption deadballtakerleft = new(7);
        public TacticsOption deadballtakerright = new(7);
        public TacticsOption cornertakerleft = new(7);
        public TacticsOption cornertakerright = new(7);

        public int captainid;
        public int penaltytakerid;
        public int deadballtakerleftid;
        public int deadballtakerrightid;
        public int cornertakerleftid;
        public int cornertakerrightid;
        public FormationPosData[] FormationGrid = new FormationPosData[11];
        public int[] ChemistryScores = new int[11];

        public void copy(Instructions inst)
        {
            formationid = inst.formationid;
            attackingstyle = inst.attackingstyle;
            counterattack = inst.counterattack;
            menbehindball = inst.menbehindball;
            width = inst.width;
            mentality = inst.mentality;
            passingstyleid = inst.passingstyleid;
            playoffside = inst.playoffside;
            pressingid = inst.pressingid;
            tacklingstyle = inst.tacklingstyle;
            tempoid = inst.tempoid;
            workrateid = inst.workrateid;
            formationFluidityid = inst.formationFluidityid;
            sweeperKeeper = inst.sweeperKeeper;
            timewasting = inst.timewasting;
            tightmarking = inst.tightmarking;
            useplaymaker = inst.useplaymaker;
            usetargetman = inst.usetargetman;
            plyrinst = [.. inst.plyrinst];
            ClearPlayerRoles();
            Array.Copy(inst.playerRoles, playerRoles, Math.Min(inst.playerRoles.Length, playerRoles.Length));
            attforwards = inst.attforwards;
            attmidfielders = inst.attmidfielders;
            attwingers = inst.attwingers;
            attbuildupplay = inst.attbuildupplay;
            backline = inst.backline;
            creativity = inst.creativity;
            captain = inst.captain;
            penaltytaker = inst.penaltytaker;
            deadballtakerleft = inst.deadballtakerleft;
            deadballtakerright = inst.deadballtakerright;
            cornertakerleft = inst.cornertakerleft;
            cornertakerright = inst.cornertakerright;
            captainid = inst.captainid;
            penaltytakerid = inst.penaltytakerid;
            deadballtakerleftid = inst.deadballtakerleftid;
            deadballtakerrightid = inst.deadballtakerrightid;
            cornertakerleftid = inst.cornertakerleftid;
            cornertakerrightid = inst.cornertakerrightid;
        }

        public bool equal(Instructions inst) => formationid == inst.formationid && SameOptions(inst);

        public bool equalWithoutFormationCheck(Instructions inst) => workrateid == inst.workrateid && SameOptions(inst);

        private bool SameOptions(Instructions inst) =>
            attackingstyle == inst.attackingstyle
            && counterattack == inst.counterattack
            && menbehindball == inst.menbehindball
            && mentality == inst.mentality
            && passingstyleid == inst.passingstyleid
            && playoffside == inst.playoffside
            && pressingid == inst.pressingid
            && tacklingstyle == inst.tacklingstyle
            && tempoid == inst.tempoid
            && tightmarking == inst.tightmarking
            && useplaymaker == inst.useplaymaker
            && usetargetman == inst.usetargetman
            && width == inst.width
            && attforwards == inst.attforwards
            && attmidfielders == inst.attmidfielders
            && attwingers == inst.attwingers
            && backline == inst.backline
            && creativity == inst.creativity
            && captain == inst.captain
            && penaltytaker == inst.penaltytaker
            && deadballtakerleft == inst.deadballtakerleft
            && deadballtakerright == inst.deadballtakerright
            && cornertakerleft == inst.cornertakerleft
            && cornertakerright == inst.cornertakerright
            && attbuildupplay == inst.attbuildupplay
            && formationFluidityid == inst.formationFluidityid
            && timewasting == inst.timewasting
            && sweeperKeeper == inst.sweeperKeeper
            && plyrinst.Take(11).SequenceEqual(inst.plyrinst.Take(11))
            && PlayerRolesEqual(inst);

        public bool PlayerRolesEqual(Instructions inst) =>
            playerRoles.AsSpan().SequenceEqual(inst.playerRoles.AsSpan(0, playerRoles.Length));

        public void ClearPlayerRoles() => playerRoles = new TacticsRole[11];

        /// <summary>Both sets line by line, for a developer to compare.</summary>
        public List<string> OutputComparisons(Instructions inst) =>
        [
            $"{formationid}|{inst.formationid}",
            $"attackingstyle{attackingstyle}|{inst.attackingstyle}",
            $"counterattack{counterattack}|{inst.counterattack}",
            $"menbehindball{menbehindball}|{inst.menbehindball}",
            $"mentality{mentality}|{inst.mentality}",
            $"passingstyleid{passingstyleid}|{inst.passingstyleid}",
            $"playoffside{playoffside}|{inst.playoffside}",
            $"pressingid{pressingid}|{inst.pressingid}",
            $"tacklingstyle{tacklingstyle}|{inst.tacklingstyle}",
            $"tempoid{tempoid}|{inst.tempoid}",
            $"tightmarking{tightmarking}|{inst.tightmarking}",
            $"useplaymaker{useplaymaker}|{inst.useplaymaker}",
            $"usetargetman{usetargetman}|{inst.usetargetman}",
            $"plyrinst{plyrinst}|{inst.plyrinst}",
            $"buildUpPlay{attbuildupplay}|{inst.attbuildupplay}",
            $"timeWasting{timewasting}|{inst.timewasting}",
            $"sweeperKeeper{sweeperKeeper}|{inst.sweeperKeeper}",
            $"workrate{workrateid}|{inst.workrateid}",
            $"formationFluidity{formationFluidityid}|{inst.formationFluidityid}",
            $"width{width}|{inst.width}",
            $"attforwards{attforwards}|{inst.attforwards}",
            $"attmidfielders{attmidfielders}|{inst.attmidfielders}",
            $"attwingers{attwingers}|{inst.attwingers}",
            $"backline{backline}|{inst.backline}",
            $"creativity{creativity}|{inst.creativity}",
            $"captain{captain}|{inst.captain}",
            $"captainid{captainid}|{inst.captainid}",
            $"penaltytaker{penaltytaker}|{inst.penaltytaker}",
            $"penaltytakerid{penaltytakerid}|{inst.penaltytakerid}",
            $"deadballtakerlef{deadballtakerleft}|{inst.deadballtakerleft}",
            $"deadballtakerleftid{deadballtakerleftid}|{inst.deadballtakerleftid}",
            $"deadballtakerright{deadballtakerright}|{inst.deadballtakerright}",
            $"deadballtakerrightid{deadballtakerrightid}|{inst.deadballtakerrightid}",
            $"cornertakerleft{cornertakerleft}|{inst.cornertakerleft}",
            $"cornertakerleftid{cornertakerleftid}|{inst.cornertakerleftid}",
            $"cornertakerright{cornertakerright}|{inst.cornertakerright}",
            $"cornertakerrightid{cornertakerrightid}|{inst.cornertakerrightid}",
        ];

        public void OutputDifference(Instructions inst) { }
    }
}
