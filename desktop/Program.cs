Engine.Log.Info("desktop");
