using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>
/// A person on the pitch: root (place), pivot (facing), model (body size), with one skeleton that all parts follow.
/// </summary>
public static class Figure
{
    private const float ModelledHeight = 1.8f;

    public static SceneObject Make(PersonLook person, KitLook kit, bool isNear = false)
    {
        var root = new SceneObject("Figure");
        SceneObject model = root.AddChild(new SceneObject("PlayerPivot")).AddChild(new SceneObject("Player"));
        model.LocalScale = new Vector3(person.HeightMetres / ModelledHeight);
        var skeleton = model.Add(new Skeleton());

        Material cloth = new Material("Lit", "Kit").Set("_BaseMap", KitPicture.Make(kit, isNear));
        Material skin = new Material("Lit", "Skin").Set("_Color", person.Skin).Set("_Gloss", 0.12f);
        Material boots = new Material("Lit", "Boots").Set("_Color", person.Boots).Set("_Gloss", 0.35f);
        Material face = skin.Copy().Set("_BaseMap", FacePicture.Make(person, isNear));
        Material hair = new Material("Lit", "Hair") { IsTwoSided = true }.Set("_Color", person.Hair).Set("_Gloss", 0.10f);

        Mesh body = isNear ? BodyMesh.Near : BodyMesh.Far, head = isNear ? HeadMesh.Near : HeadMesh.Far;
        model.Add(new SkinnedModel(body, skeleton, cloth, skin, boots));
        model.Add(new SkinnedModel(head, skeleton, face));
        Mesh hairMesh = HairMesh.Make(person.HairStyle, person.Beard, isNear);
        if (hairMesh.Triangles.Length > 0)
            model.Add(new SkinnedModel(hairMesh, skeleton, hair) { CastsShadow = false });
        return root;
    }
}
