namespace ME;

public class FormationPosDataList
{
    public List<FormationPosData> PosDataList;

    public FormationPosDataList() => PosDataList = [];

    public FormationPosDataList(List<FormationPosData> posDataList) => PosDataList = posDataList;
}
