/*
 * Names the skill groups that PlayerData.GetAttributeGroup turns into arrays.
 */
namespace Zavo;

public enum GroupedAttributes { Attk, Def, Tech, Phys, GK, Default, Mental, LongTech }
