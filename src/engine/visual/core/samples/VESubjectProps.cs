namespace VisualEngine;

public struct VESubjectProps
{
    public float shotSkill, tackleSkill, controlSkill, passSkill, dribbleSkill, topSpeed;
    public bool leftFooted;
}
