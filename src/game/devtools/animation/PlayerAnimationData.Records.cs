namespace Zavo;

public sealed partial class PlayerAnimationData
{
    public enum CurveShape { SMOOTH = 0, FLAT = 1 }

    /// <summary>What was recorded of one clip, over its length from 0 to 1.</summary>
    public sealed class ClipData
    {
        public bool editorClipExpanded, hasRecordedData;
        public Clip? clipReference;

        /// <summary>-1 until the store has given both.</summary>
        public int clipHash = -1, animName = (int)AnimationName.Unknown;

        /// <summary>Metres, degrees, and metres per second.</summary>
        public VectorCurve3D position = new(), rotation = new(), velocity = new();

        /// <summary>-1 to 1: which foot carries the body.</summary>
        public Curve footWeight = new();
        public bool makesContact;
        public ContactPoint? contactPoint;
        public Curve blendCurve = new(new CurveKey(0, 0), new CurveKey(0.2f, 1), new CurveKey(0.8f, 1), new CurveKey(1, 0));
        public float maxLayerWeight = 1, playBackSpeed = 1, previewTime;
        public ClipToBake bakeData = new();

        /// <summary>Curves and contact point are shared with the original.</summary>
        public ClipData Copy()
        {
            var copy = new ClipData();
            copy.TakeFrom(this);
            return copy;
        }

        public void TakeFrom(ClipData other)
        {
            (clipReference, hasRecordedData, makesContact) = (other.clipReference, other.hasRecordedData, other.makesContact);
            (position, rotation, velocity) = (other.position, other.rotation, other.velocity);
            (footWeight, contactPoint, blendCurve) = (other.footWeight, other.contactPoint, other.blendCurve);
            (maxLayerWeight, playBackSpeed) = (other.maxLayerWeight, other.playBackSpeed);
        }
    }

    public sealed class VectorCurve3D
    {
        public Curve x = new(), y = new(), z = new();

        private Vector3 evaulatedVector3;

        public int AddKeyFrame(float time, Vector3 value, CurveShape shape)
        {
            Tangents tangents = shape == CurveShape.SMOOTH ? Tangents.Smooth : Tangents.Flat;
            x.AddKey(time, value.X, tangents);
            y.AddKey(time, value.Y, tangents);
            return z.AddKey(time, value.Z, tangents);
        }

        public Vector3 GetVector3(float time, bool makeNew = false)
        {
            var value = new Vector3(x.Evaluate(time), y.Evaluate(time), z.Evaluate(time));
            return makeNew ? value : evaulatedVector3 = value;
        }
    }

    public sealed class ContactPoint
    {
        /// <summary>Beside the player, but above the ground.</summary>
        public VisualEngine.StandalonePlayer.VESP_Vector3 contactPos = new();

        /// <summary>Degrees.</summary>
        public VisualEngine.StandalonePlayer.VESP_Vector3 contactRot = new();

        /// <summary>The share of the clip's length.</summary>
        public float contactTime;

        [JsonIgnore] public bool EditorContactExpanded { get; set; } = true;
    }

    /// <summary>On what a clip is recorded, edited and looked at. Only the clip lasts longer than its scene.</summary>
    public sealed class ClipToBake
    {
        public Clip? clip;
        public SceneObject? recorderPlayerObject;
        public ClipAnimator? recorderAnimator;
        public AnimRecorder? recorder;
        public SceneObject? contactPlayerObject;
        public ClipAnimator? contactAnimator;
        public ContactEditor? contact;
        public SceneObject? previewPlayerObject;
        public ClipAnimator? previewAnimator;
        public ContactEditor? preview;
    }

    public sealed class ClipWrapper
    {
        public List<ClipData> allClips = [];
    }
}
